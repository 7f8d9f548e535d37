using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>A soldier who was thrown out of something. His animation flies; he slides on where it lands.</summary>
[Partner]
public sealed class FlySoldier : Component
{
    static readonly int _dieOption = Animator.IdOf("DieOption");

    [Setting] Animator _animator;
    [Setting("Flames around him.")] SceneObject? _burnFx;
    [Setting("His body.")] Transform _model;

    Vector2 _cachedEndPos;

    /// <param name="endPos">The direction.</param>
    /// <param name="dieOption">0 lands on his face, 1 on his back.</param>
    public void FlyToDie(Vector2 endPos, bool isBurn, int dieOption)
    {
        _animator.SetNumber(_dieOption, dieOption);
        _cachedEndPos = endPos;
        _burnFx?.SetActive(isBurn);
        // The body looks down the map at rest.
        Transform.Euler = Transform.Euler with { Z = Angles.FromUp(endPos) + 180 };
    }

    public void InertiaMove(float distance, float duration) =>
        Transform.MoveTo(Transform.Position + _cachedEndPos.At(0).Normal() * distance, duration).WithEase(Ease.Linear);

    public void OnEndAnimation()
    {
        PoolServices.SpawnObject(EnemyDeadSMB.Headstone, _model.Position.WithZ(0));
        PoolServices.DeSpawnEnemy(Object, destroyIfNotPooled: true);
    }
}
