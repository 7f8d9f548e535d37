using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Units;

/// <summary>A body that also puts a buff on the squad when both run into each other.</summary>
public sealed class KnockBackCastBuffCollider : AssaultEnemyKnockBackListener
{
    [Setting("Row of the table of buffs.")] int _idBuff;
    [Setting("Casts it; nobody without one.")] BuffHolder? _caster;
    [Inject] readonly DrellixPlayer _player;

    protected override void OnCollisionEnter(Contact contact)
    {
        if (contact.Other.IsSquad()) _player.AddBuff(_idBuff, _caster, _player);
    }
}
