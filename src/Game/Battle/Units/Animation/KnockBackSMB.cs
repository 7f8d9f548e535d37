namespace Drellix.Game.Battle.Units;

/// <summary>Lets a unit that was pushed stand again.</summary>
public sealed class KnockBackSMB : StateBehaviour
{
    const float End = 0.95f;

    static readonly int _knock = Animator.IdOf("Knock");

    public override void OnFrame(in StateInfo state)
    {
        if (state.Time >= End) Animator.SetSwitch(_knock, false);
    }
}
