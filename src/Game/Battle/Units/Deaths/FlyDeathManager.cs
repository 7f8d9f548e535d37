/*
 * Spawns the configured soldiers at this object's position and hands each a direction, whether he
 * burns and a landing pose; FlySoldier carries it out from there. VisualDie goes through all
 * configs at once, and DelayVisualDie does the same after a wait. The scream plays once a call,
 * however many fly.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Throws soldiers out of something that bursts.</summary>
[Partner]
public sealed class FlyDeathManager : Component
{
    const string Sound = "burning-scream";

    [Setting("Who flies.")] DeathConfig[] _deathConfigs = [];

    public void VisualDie()
    {
        AudioManager.Play2DSfx(Sound);
        foreach (var config in _deathConfigs)
            for (int i = 0; i < config.Amount; i++)
                Throw(config);
    }

    /// <param name="timeDelay">Seconds.</param>
    public void DelayVisualDie(float timeDelay) => Later(Wait.Seconds(timeDelay), VisualDie);

    void Throw(DeathConfig config)
    {
        var thrown = PoolServices.SpawnEnemy(config.FlySoldier, Transform.Position);
        var way = config.RandomFly ? World.Random.OnCircle() : config.EndPos;
        // The enum lies one above the pose that FlySoldier takes: FaceDown, 1, becomes 0 and
        // FaceUp, 2, becomes 1. Random has no pose of its own and draws one of the two.
        int pose = config.DieOption == DieOption.Random ? World.Random.Range(0, 2) : (int)config.DieOption - 1;
        thrown.Object.Get<FlySoldier>()?.FlyToDie(way, config.IsBurn, pose);
    }
}

public enum DieOption { Random = 0, FaceDown = 1, FaceUp = 2 }

public sealed class DeathConfig
{
    [Setting("The soldier.")] public SceneObject FlySoldier { get; private set; }

    [Setting("How many.")] public int Amount { get; private set; } = 1;

    [Setting("He burns.")] public bool IsBurn { get; private set; }

    [Setting("In any direction.")] public bool RandomFly { get; private set; } = true;

    [Setting("The direction, where it is not left to chance.")] public Vector2 EndPos { get; private set; }

    [Setting("How he lands.")] public DieOption DieOption { get; private set; }
}
