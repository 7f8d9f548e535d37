/*
 * Counts the calls to SpawnBullet and swallows a run of them, whose start is drawn anew at each
 * activation.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Sows bullets on its way, and leaves a gap somewhere: there one gets through.</summary>
public sealed class RandomSpaceSpawnableBullet : EnemySpawnableBullet
{
    [Setting("Splits that are left out.")] int _amountSpace = 3;
    [Setting("The first of them, counted from 0, at least and at most.")] int _minPivot = 1, _maxPivot = 9;
    [Setting("Ends at what it touches.")] bool _deSpawnOnTrigger;

    int _splits, _gap;

    public override void SpawnBullet()
    {
        int split = _splits++;
        // With a gap at 3 and 3 left out, splits 0 to 2 happen, 3 to 5 do not, and 6 does. Those
        // left out still count towards the limit of timed splits.
        if (split < _gap || split >= _gap + _amountSpace) base.SpawnBullet();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _splits = 0;
        _gap = World.Random.Range(_minPivot, _maxPivot + 1);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        ShowHit();
        if (contact.Other.IsSquad()) HitPlayer(contact.Other);
        if (_deSpawnOnTrigger) PoolServices.DeSpawnBullet(this);
    }
}
