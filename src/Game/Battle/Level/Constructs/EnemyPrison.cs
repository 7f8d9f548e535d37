namespace Drellix.Game.Battle.Level;

/// <summary>Holds a prisoner until it is shot open.</summary>
public sealed class EnemyPrison : ADestroyableConstruct
{
    [Inject] readonly DrellixPlayer _player;

    int _prisonID;

    /// <summary>Counted by the level, from 0.</summary>
    public void SetID(int id) => _prisonID = id;

    protected override void OnExploded(KilledBy killedBy)
    {
        LevelManager.Instance.RescuePOW(_prisonID, Transform.Position);
        if (UITextDamageManager.Exists) UITextDamageManager.Instance.ShowTextFollow("+1", _player.ModelTrans, DamageType.RescuePrisoner);
        AudioManager.Play2DSfx("pow_rescue");
    }
}
