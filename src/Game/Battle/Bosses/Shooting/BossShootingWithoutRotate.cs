namespace Drellix.Game.Battle.Bosses;

/// <summary>A gun that is fixed. It counts each shot, also those of a volley.</summary>
public sealed class BossShootingWithoutRotate : ACountedBossShooting
{
    protected override void Release()
    {
        Count();
        base.Release();
    }

    protected override void OnVolleyFired()
    {
    }

    protected override void Turn()
    {
    }
}
