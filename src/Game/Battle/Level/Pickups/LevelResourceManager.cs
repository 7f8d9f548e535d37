/*
 * Turns signals about deaths, destroyed objects and requests into coins, healing potions and
 * power-up boxes from the pool. Initialize subscribes the handlers; enemies drop a single coin, a
 * boss a timed shower, and static objects go through Drop, which rolls their rates. CoinRun and
 * Shower spread their coins over time as tasks that the handlers don't wait for. The handlers
 * share the place of the last destruction and whether the boss stage was reached, and
 * OnTriggerPowerUp reads both.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Decides what falls out of enemies and things that were broken.</summary>
public sealed class LevelResourceManager(
    SignalBus bus, PlayerItemReceiver receiver, GameClientTracker tracker, PlayerTransform player,
    EnemyBlueprint enemies, PowerUpBlueprint powerUps, StaticEnemyBlueprint statics) : IInitializable
{
    /// <summary>Seconds before the first coin of a row, and between two of them.</summary>
    const float RunDelay = 0.1f, RunGap = 0.05f;

    /// <summary>Seconds of a boss's shower of coins: before it, during it, and until all of them come.</summary>
    const float ShowerDelay = 0.75f, ShowerTime = 1.35f, ShowerRest = 0.5f;

    /// <summary>Percent from which something always drops.</summary>
    const float AlwaysDrops = 99;

    /// <summary>
    /// Written by enemy deaths, bosses included, and by exploded constructs, but not by destroyed
    /// scenery. It serves as the place for a box that was requested without one.
    /// </summary>
    Vector3 _lastPosition;
    bool _facingBoss;

    public void Initialize()
    {
        bus.Subscribe<EnemyDieSignal>(OnEnemyDie);
        bus.Subscribe<BossDieSignal>(OnBossDie);
        bus.Subscribe<ConstructionExplodeSignal>(OnConstructExplode);
        bus.Subscribe<NonTargetDestroyableObjectDestroyedSignal>(OnSceneryDestroyed);
        bus.Subscribe<TriggerPowerUpSignal>(OnTriggerPowerUp);
        bus.Subscribe<SpawnCoinSignal>(OnSpawnCoin);
        // The flag only ever goes up: later level states leave it set, and from then on no
        // requested box appears.
        bus.Subscribe<LevelStateChangedSignal>(signal => _facingBoss |= signal.State == LevelState.FacingBoss);
    }

    static World World => World.Current;

    static bool IsOfSquad(KilledBy killedBy) => killedBy is KilledBy.PlayerShot or KilledBy.PlayerTackle;

    /// <summary>
    /// A rate of 30 passes when the roll is below 30; a rate of 0 never passes, as no roll is below
    /// 0.
    /// </summary>
    static bool Rolls(float percent) => percent > World.Random.Range(0, 100);

    static Coin? MakeCoin(int value, Vector3 position)
    {
        var coin = PoolServices.SpawnInjectedObject<Coin>(LevelServices.OBJ_COIN, position);
        coin?.SetCoinValue(value);
        return coin;
    }

    /// <summary>
    /// Each coin carries the full value, so 5 coins of value 2 are worth 10 together. When the pool
    /// gives none, that coin is left out but its gap is still waited for.
    /// </summary>
    static async Task CoinRun(int count, int value, Vector3 position)
    {
        await Delay.Seconds(RunDelay);
        for (int i = 0; i < count; i++)
        {
            var coin = MakeCoin(value, position);
            coin?.Setup(enable: true, autoMove: false, speedMultiplier: 1, radiusRange: 4, height: 5);
            coin?.Spawn();
            await Delay.Seconds(RunGap);
        }
    }

    void OnEnemyDie(EnemyDieSignal signal)
    {
        _lastPosition = signal.enemy.Transform.Position;
        // A boss only leaves its position here; its coins come from OnBossDie.
        if (signal.enemy.IsBoss) return;
        int coins = enemies.GetCoin(signal.enemy.Id);
        if (coins > 0) MakeCoin(coins, _lastPosition)?.Spawn();
    }

    void OnBossDie(BossDieSignal signal)
    {
        receiver.Override();
        Shower(enemies.GetCoin(signal.boss.Id), signal.boss.Transform.Position.WithZ(0)).Forget(this);
    }

    static async Task Shower(int worth, Vector3 position)
    {
        int count = World.Random.Range(15, 20);
        // Rounded up so that the shower never pays less than the boss is worth: 100 over 16 coins
        // gives 7 each, 112 in all. The lower limit of 1 keeps coins from being worthless when the
        // worth is 0.
        int value = Math.Max(1, (int)MathF.Ceiling((float)worth / count));
        var coins = new List<Coin>(count);
        await Delay.Seconds(ShowerDelay);
        for (int i = 0; i < count; i++)
        {
            if (MakeCoin(value, position) is { } coin)
            {
                coin.Setup(enable: false, autoMove: false, speedMultiplier: 1.5f, radiusRange: 5, height: 5);
                coin.Spawn();
                coins.Add(coin);
            }
            // Dividing by the count keeps the shower equally long whatever its size: 15 coins come
            // 0.09 seconds apart.
            await Delay.Seconds(ShowerTime / count);
        }
        await Delay.Seconds(ShowerRest);
        // The coins were set up without moving by themselves, so they are sent off together once
        // the last one is out.
        foreach (var coin in coins) coin.ForceMove();
    }

    void OnConstructExplode(ConstructionExplodeSignal signal)
    {
        _lastPosition = signal.construct.Transform.Position;
        var record = statics[signal.construct.ID];
        if (IsOfSquad(signal.killedBy)) Drop(record, statics.GetCoin(record.ID), _lastPosition);
        // Unlike the other drops, this one doesn't ask who destroyed the construct.
        if (record.CanDropPowerUp && !tracker.IsInMission) DropPowerUp(_lastPosition);
    }

    void OnSceneryDestroyed(NonTargetDestroyableObjectDestroyedSignal signal)
    {
        if (signal.blockDropItems || !IsOfSquad(signal.killedBy) || !statics.TryGetValue(signal.theObject.ID, out var record)) return;
        Drop(record, record.Coin, signal.theObject.Transform.Position);
    }

    /// <summary>
    /// Healing and coins are rolled apart, so one object may drop both, one or nothing.
    /// </summary>
    void Drop(StaticEnemyRecord record, int coinValue, Vector3 position)
    {
        if (record.HealRate > 0 && Rolls(record.DropHealRate))
            PoolServices.SpawnInjectedObject<HealPotionItem>(LevelServices.OBJ_HEALING, position)?.Setup(record.HealRate);
        // The && binds first: without a value there are no coins, and a rate below 99 has to pass
        // a roll, while 99 and more skip it.
        if (coinValue <= 0 || record.DropCoinRate < AlwaysDrops && !Rolls(record.DropCoinRate)) return;
        int count = statics.GetNumberOfCoinsDrop(record.ID);
        if (count == 1) MakeCoin(coinValue, position)?.Spawn();
        else if (count > 1) CoinRun(count, coinValue, position).Forget(this);
    }

    void DropPowerUp(Vector3 position)
    {
        var rates = powerUps.GetRates();
        // Two separate draws, so both powers may be the same. The drawn index is used as the row
        // number.
        PoolServices.SpawnInjectedObject<InGamePowerUpItem>(LevelServices.OBJ_POWERUP, position)?
            .Setup(GameServices.RandomIndexFromRates(rates), GameServices.RandomIndexFromRates(rates));
    }

    /// <summary>Without a place the box stands where something was destroyed last; always where the squad can drive to.</summary>
    void OnTriggerPowerUp(TriggerPowerUpSignal signal)
    {
        if (DrellixConfig.RemoteConfig.HideAdInGame || _facingBoss) return;
        // A zero vector counts as no place given.
        var position = signal.TriggerPosition == default ? _lastPosition : signal.TriggerPosition;
        // When no reachable point is found, the position stays as it was.
        position = World.Paths.NearestReachable(position, player.Squad.Position) ?? position;
        PoolServices.SpawnInjectedObject<AItem>(LevelServices.AD_POWERUP, position)?.SetCustomCollectible(signal.PickupRange);
    }

    void OnSpawnCoin(SpawnCoinSignal signal)
    {
        if (signal.CoinAmount < 1) return;
        // The remainder gets a coin of its own: 3 coins of 10 with 4 left over pay 34.
        if (signal.LeftOver > 0) MakeCoin(signal.LeftOver, signal.SpawnPosition)?.Spawn();
        CoinRun(signal.CoinAmount, signal.ValuePerCoin, signal.SpawnPosition).Forget(this);
        Jingle().Forget(this);
    }

    static async Task Jingle()
    {
        const int times = 3;
        const float gap = 0.15f;
        for (int i = 0; i < times; i++)
        {
            AudioManager.Play2DSfx("coin_pickup");
            await Delay.Seconds(gap);
        }
    }
}
