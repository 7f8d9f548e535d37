namespace Drellix.Game.Battle.Combat.Hits;

/// <summary>Whatever answers when a vehicle of the squad rams it.</summary>
public interface IKnockBack
{
    void KnockBack();
}
