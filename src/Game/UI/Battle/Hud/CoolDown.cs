namespace Drellix.Game.UI.Battle;

/// <summary>The skill of one slot. It recovers off the field, too.</summary>
/// <param name="id">The vehicle; -1 for none.</param>
/// <param name="max">Seconds.</param>
public sealed class CoolDown(int id, float max)
{
    public int ID => id;

    public float Max { get; } = max;

    /// <summary>Seconds since its last use.</summary>
    public float Counter { get; set; } = max;

    /// <summary>Uses since it last began to recover. Vehicles with several charges have that many.</summary>
    public int Uses { get; set; }

    /// <returns>It has just become ready.</returns>
    public bool Count(float seconds)
    {
        if (id < 0 || Counter >= Max) return false;
        Counter += seconds;
        return Counter >= Max;
    }
}
