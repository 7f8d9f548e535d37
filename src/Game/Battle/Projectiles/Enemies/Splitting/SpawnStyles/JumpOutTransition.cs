namespace Drellix.Game.Battle.Projectiles;

/// <summary>The children hop out in all directions, and land looking outwards. The show goes on when its own bullet has ended.</summary>
public sealed class JumpOutTransition : APreShotTransition
{
    [Setting("Where they come out.")] Transform _pivotStart;
    [Setting("Seconds.")] float _transitionTime = 1;
    [Setting("World units that one of them hops at least.")] float _minDistance = 3;
    [Setting("World units that one of them hops at most.")] float _maxDistance = 4.5f;
    [Setting("World units by which the middle of its way is lifted.")] float _jumpHeight = 3;
    [Setting("World units above the start at which it ends.")] float _flyHeight = 1;

    public override void ShowTransition(IReadOnlyList<VlyBullet> bullets, Action callback) =>
        VlyBulletManager.Instance.StartRoutine(Jump(Hold(bullets), _pivotStart.Position, callback));

    IEnumerator<Wait> Jump(Held<VlyBullet>[] bullets, Vector3 start, Action callback)
    {
        var goals = new Vector3[bullets.Length];
        for (int i = 0; i < goals.Length; i++)
        {
            float angle = World.Random.Range(0, 360);
            goals[i] = start + (Angles.DirectionFromUp(angle) * World.Random.Range(_minDistance, _maxDistance)).At(-_flyHeight);
            bullets[i].Value!.Transform.Place(start, Heading.OfShot(angle));
        }
        long steps = GameTime.StepsIn(_transitionTime);
        for (int step = 1; step <= steps; step++)
        {
            yield return Wait.Step;
            for (int i = 0; i < goals.Length; i++)
            {
                if (bullets[i].Value is not { IsActive: true } bullet) continue;
                var middle = (start + goals[i]) / 2 - Vector3.UnitZ * _jumpHeight;
                bullet.Transform.Position = Vectors.Bezier(start, middle, goals[i], (float)step / steps);
            }
        }
        callback();
    }
}
