/*
 * Holds a list of pieces, each of which pays for one hit, so the run is limited by their number
 * and not by a clock. UpdateShield adds pieces and lays out the circle anew; Defend removes one
 * per hit and ends the run with the last. ForceStop does nothing here, so only Defend reaches the
 * base version that hides the object. Each change of the count is sent out by signal.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Shields circle the squad. Each takes one whole hit, however hard. They stay when a vehicle is lost.</summary>
public sealed class ProtectShield : ADefendPower
{
    [Setting("The pieces hang from it, and turn with it.")] Transform _rotateTrans;
    [Setting("Template of a piece.")] SceneObject _shieldPrefab;
    [Setting("A piece took a hit.", PlaysOnce = true)] SceneObject? _breakEffect;
    [Setting("Of the circle, in world units.")] float _radius = 3;
    [Setting("Degrees a second.")] float _baseRotateSpeed = 200;
    [Setting("By how much pieces shrink as they become many.")] float _decreaseScaling = 0.2f;
    [Setting("Most pieces.")] int _maxShield = 8;

    readonly List<SceneObject> _shieldObjects = [];
    readonly UpdateShieldSignal _updateShieldSignal = new();
    float _scale = 1;

    public int Count => _shieldObjects.Count;

    public override void ApplyEffect() => UpdateShield(_staticConfigs.NormalShieldCount);

    public override void ApplyUpgradeEffect() => UpdateShield(_staticConfigs.UpgradedShieldCount);

    public override void ForceStop()
    {
    }

    public override void Defend(float baseDamage, out float damage)
    {
        damage = 0;
        // A hit that an earlier power has already brought to 0 costs no piece. Beyond this point
        // the list must not be empty, which the caller's check of IsActive stands for.
        if (baseDamage <= 0) return;
        var piece = _shieldObjects[0];
        if (_breakEffect is not null) PoolServices.SpawnEffect(_breakEffect, piece.Transform.Position, GameServices.RotIdentity);
        _shieldObjects.RemoveAt(0);
        PoolServices.DeSpawnObject(piece);
        ShowCount();
        if (Count == 0) base.ForceStop();
    }

    public override int GetOutDamageOnly(float baseDamage) => 0;

    /// <param name="additionalBlockTime">Further hits.</param>
    public void UpdateShield(int additionalBlockTime)
    {
        // Only shows and activates the object; OnStep here doesn't call the base, so no time is
        // counted.
        RunFor(0);
        // With 6 pieces and a limit of 8, a grant of 5 adds 2. At the limit the loop doesn't run.
        for (int i = Math.Min(additionalBlockTime, _maxShield - Count); i > 0; i--)
            _shieldObjects.Add(PoolServices.SpawnObject(_shieldPrefab, Transform.Position, _rotateTrans).Object);
        // Defend doesn't do this, so a broken piece leaves a gap until the next grant.
        LayOut();
        ShowCount();
    }

    protected override void OnStep() => _rotateTrans.LocalRotation *= Rotations.FromEuler(0, 0, _baseRotateSpeed * GameTime.StepLength);

    void LayOut()
    {
        _rotateTrans.LocalRotation = Quaternion.Identity;
        _scale = ScaleOf(Count);
        // Even counts start at the right, odd ones half a gap further: 4 pieces stand at 0, 90,
        // 180 and 270 degrees, 3 at 60, 180 and 300.
        float start = Count % 2 == 0 ? 0 : 180f / Count;
        for (int i = 0; i < Count; i++)
        {
            var way = Angles.DirectionFromRight(start + i * 360f / Count).At(0);
            var piece = _shieldObjects[i].Transform;
            piece.PlaceLocal(way * _radius, Heading.OfShot(way));
            piece.LocalScale = new Vector3(_scale);
        }
    }

    /// <summary>Powers of two leave the size as it was.</summary>
    float ScaleOf(int count)
    {
        if (count <= 2) return 1;
        // With 0.2, i takes 3 and 4: a count of 3 gives 0.8, and 5 to 7 give 0.6. Counts of 4 and
        // 8 match no step and keep the last scale.
        for (int i = 3; i < 1 / _decreaseScaling; i++)
            if (1 << (i - 2) < count && count < 1 << (i - 1)) return Math.Clamp(1 - _decreaseScaling * (i - 2), 0, 0.9f);
        return _scale;
    }

    void ShowCount()
    {
        _updateShieldSignal.shieldCount = Count;
        _signalBus.Fire(_updateShieldSignal);
    }
}
