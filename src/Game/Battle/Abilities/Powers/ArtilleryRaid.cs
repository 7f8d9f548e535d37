namespace Drellix.Game.Battle.Abilities;

/// <summary>Missiles cross the picture, then shells rain on the field, the stronger ones beside enemies. Raids may overlap.</summary>
public sealed class ArtilleryRaid : AAttackPower
{
    /// <summary>World units that shells keep from the edges of the part of the map that is awake.</summary>
    const float SideMargin = 10, EndMargin = 15;

    [Setting("Template with an ArtilleryBomb.")] SceneObject _shell;
    [Setting("Seconds between shells.")] float _delayBetween = 0.15f;
    [Setting] int _bulletPerRaid = 20;

    public override void ApplyEffect() => StartRoutine(Raid(isAimed: false));

    public override void ApplyUpgradeEffect() => StartRoutine(Raid(isAimed: true));

    public override void ForceStop()
    {
    }

    IEnumerator<Wait> Raid(bool isAimed)
    {
        if (World.Scenery.Cameras.Main?.Object.GetBelow<ArtilleryPerform>() is { } missiles)
        {
            missiles.Perform();
            yield return Wait.Seconds(missiles.TotalPerformTime);
        }
        for (int i = 0; i < _bulletPerRaid && !LevelManager.Instance.IsOver; i++)
        {
            PoolServices.SpawnObject(_shell, FindPlace(isAimed));
            AudioManager.Play2DSfx("powerup_artillery");
            yield return Wait.Seconds(_delayBetween);
        }
    }

    static Vector3 FindPlace(bool isAimed)
    {
        var level = LevelManager.Instance;
        var random = World.Current.Random;
        if (isAimed && level.TotalOnScreenEnemy > 0)
            return level.GetRandomAliveEnemyPosition().WithZ(0) + Angles.DirectionFromRight(random.Range(0f, 360f)).At(0);
        var area = level.GetActivatedRect;
        return new Vector3(random.Range(area.Min.X + SideMargin, area.Max.X - SideMargin), random.Range(area.Min.Y + EndMargin, area.Max.Y - EndMargin), 0);
    }
}
