/*
 * When the bomb lands, it gives its position to the drop action set as its caller, then lands as
 * its base does.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Tells its raid where it bursts.</summary>
public sealed class Boss90B2A8ExplodeBombWithTargetPad : ExplodeBombWithTargetPad
{
    Boss90B2A8DropNukeAction? _caller;

    public void SetCaller(Boss90B2A8DropNukeAction caller) => _caller = caller;

    protected override void OnLanded()
    {
        _caller?.CheckSpawnFireField(_bullet.Position);
        base.OnLanded();
    }
}
