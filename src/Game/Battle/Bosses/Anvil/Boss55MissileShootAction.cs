namespace Drellix.Game.Battle.Bosses;

/// <summary>Its missiles rise high and come down steeply, from one tube after the other.</summary>
public sealed class Boss55MissileShootAction : ARowSalvo
{
    [Setting("With each missile.")] Calls _onFireMissile = new();

    protected override void Fire(int shot)
    {
        base.Fire(shot);
        _onFireMissile.Run();
    }
}
