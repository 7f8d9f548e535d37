namespace Drellix.Game.Battle.Level;

/// <summary>How far a quest of this battle has come.</summary>
public sealed class Quest(int id)
{
    public int ID => id;

    public int CounterInt { get; set; }

    /// <summary>The highest share that was reached, in percent.</summary>
    public float CounterFloat { get; set; }

    public bool IsComplete { get; private set; }

    /// <summary>It can no longer be done.</summary>
    public bool IsOverTime { get; set; }

    /// <param name="n">Count that is asked for; 0 asks for none.</param>
    /// <param name="p">Share in percent that is asked for; 0 asks for none.</param>
    public void Test(int n, float p) => IsComplete = !IsOverTime && (n <= 0 || CounterInt >= n) && (p <= 0 || CounterFloat >= p);

    public void Complete() => IsComplete = !IsOverTime;
}
