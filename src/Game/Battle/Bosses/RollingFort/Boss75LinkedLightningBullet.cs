namespace Drellix.Game.Battle.Bosses;

/// <summary>Joins two bullets, and also weakens whoever crosses it.</summary>
public sealed class Boss75LinkedLightningBullet : LightningOnActiveTarget
{
    [Setting("Given with each hit.")] int _buffID;
    [Setting("With each hit.")] Calls _onImpact = new();
    [Inject] readonly DrellixPlayer _player;

    /// <summary>Its row has the seconds themselves.</summary>
    protected override float Interval => Record.FireRate;

    protected override void OnBurnt()
    {
        _onImpact.Run();
        if (_buffID > 0) _player.AddBuff(_buffID, null, _player);
    }
}
