namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Shoves the squad out from under a long boss, to the nearer side, whether it runs or stands. Its round bodies alone would let the squad stand below
/// what drags behind it, or wedge the squad in between two wagons.
/// </summary>
public sealed class ShovesAside : Component
{
    [Setting("What it is made of, each looking along the boss.", Required = true)] Transform[] _parts = [];
    [Setting("World units from the middle of a part to either end of it.")] float _half = 2.4f;
    [Setting("World units from the middle line to where the squad stands free.")] float _clear = 2.5f;
    [Setting("World units a second.")] float _speed = 16;
    [Setting] BaseEnemy _boss;
    [Inject] readonly DrellixPlayer _player;

    protected override void OnEnabled() => StartRoutine(Shove());

    /// <summary>After each step's pushes, so that they can't hold the squad in there.</summary>
    IEnumerator<Wait> Shove()
    {
        while (!_boss.IsDestroyed())
        {
            yield return Wait.Step;
            var squad = _player.Transform;
            foreach (var part in _parts)
            {
                var along = part.Forward.Flat().Normal();
                var across = new Vector2(along.Y, -along.X);
                var way = squad.Position.Flat() - part.Position.Flat();
                float aside = Vector2.Dot(way, across), left = _clear - MathF.Abs(aside);
                if (left <= 0 || MathF.Abs(Vector2.Dot(way, along)) > _half) continue;
                squad.Position += (across * MathF.CopySign(MathF.Min(left, _speed * GameTime.StepLength), aside)).At(0);
                break;
            }
        }
    }
}
