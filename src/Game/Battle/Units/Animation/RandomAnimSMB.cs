namespace Drellix.Game.Battle.Units;

/// <summary>Begins the state in a pose of its own, so that no two units do the same.</summary>
public sealed class RandomAnimSMB : StateBehaviour
{
    [Setting("The number that chooses.")] string _parameter = "Idle";
    [Setting("Whole numbers below this one; 0 for any number from 0 to 1.")] int _choices;

    public override void OnEnter(in StateInfo state)
    {
        var random = Animator.World.Random;
        Animator.SetNumber(_parameter, _choices > 0 ? random.Range(0, _choices) : random.Range(0f, 1f));
    }
}
