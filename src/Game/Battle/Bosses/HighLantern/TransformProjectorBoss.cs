namespace Drellix.Game.Battle.Bosses;

/// <summary>Keeps a mark on the ground where the player sees a part of a flying boss.</summary>
public sealed class TransformProjectorBoss : GroundProjector
{
    [Setting("The mark.", Required = true)] Transform _projectedTrans;
    [Setting("The part that flies.", Required = true)] Transform _root;
    [Setting("Puts it there once.")] bool _settingsOnStartOnly;

    protected override Transform? Seen => _root;

    protected override Transform? Placed => _projectedTrans;

    protected override void OnStarted()
    {
        if (!_settingsOnStartOnly) return;
        Project();
        Enabled = false;
    }
}
