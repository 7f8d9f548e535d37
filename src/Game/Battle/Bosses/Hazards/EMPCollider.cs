namespace Drellix.Game.Battle.Bosses;

/// <summary>A squad that it reaches stands still and holds its fire, and its drones fall.</summary>
public sealed class EMPCollider : APulse
{
    [Setting("Row in the table of buffs: what it does to the squad.")] int _buffId = 123;
    [Inject] readonly DrellixPlayer _player;

    protected override void OnReached()
    {
        _player.AddBuff(_buffId, null, _player);
        foreach (var drone in World.Scenes.FindAll<DroneFalling>()) drone.FallDown();
    }
}
