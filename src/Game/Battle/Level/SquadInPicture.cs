namespace Drellix.Game.Battle.Level;

/// <summary>
/// Moves the picture a little aside when the squad comes near its edge, where <see cref="CameraFollow"/> may not go, and towards a boss that
/// would stand half outside, as far as the squad allows. The camera stays where it is, so nobody wakes, sleeps or aims otherwise for it.
/// </summary>
public sealed class SquadInPicture : Component
{
    /// <summary>Canvas units from the middle of the picture: the squad may go so far, and the picture moves so far at most.</summary>
    const float Free = 380, Most = 200;

    /// <summary>Of the way beyond, the picture follows with this share.</summary>
    const float Share = 0.75f;

    /// <summary>Of what is left, a second. It softens knocks and leaps of the squad; to a boss the picture goes more gently.</summary>
    const float Haste = 7, HasteToBoss = 2.5f;

    /// <summary>Canvas units from a boss to the edge of the picture, and those outside beyond which he has left the fight for a while.</summary>
    const float Rim = 24, Gone = 200;

    /// <summary>World units above the ground from which on a boss is in the middle of a leap: the picture waits for where he comes down.</summary>
    const float Aloft = 3;

    [Inject] readonly PlayerTransform _playerTrans;

    float _lean;

    /// <summary>Lies in the middle between left and right as long as the squad allows; without one the camera's own place does.</summary>
    public Transform? Middle { get; set; }

    protected override void OnFrame()
    {
        if (Object.Get<Camera>() is not { } camera) return;
        // As if the picture had not been moved.
        float shift = camera.Shift.X, middle = Middle.IsAlive() ? camera.WorldToCanvas(Middle.Position).X - shift : 0;
        float squad = camera.WorldToCanvas(_playerTrans.Squad.Position).X - shift;
        float aside = squad - middle;
        float goal = -middle - MathF.CopySign(Math.Clamp((MathF.Abs(aside) - Free) * Share, 0, Most), aside);
        _lean = Follow(_lean, ToBoss(camera, goal - shift), HasteToBoss);
        float right = MathF.Max(0, Free - squad - goal), left = MathF.Min(0, -Free - squad - goal);
        camera.Shift = camera.Shift with { X = Follow(shift, goal + Math.Clamp(_lean, left, right), Haste) };
    }

    float Follow(float from, float to, float haste) => float.Lerp(to, from, MathF.Exp(-haste * World.Time.Delta));

    /// <summary>By how much all has to move for the bosses to be seen whole; those too broad for that stay where they are.</summary>
    /// <param name="shift">What moves by itself before that.</param>
    static float ToBoss(Camera camera, float shift)
    {
        if (!LevelManager.Exists || LevelManager.Instance.State != LevelState.StartedBossFight) return 0;
        float half = UIRect.Screen.X / 2, left = half, right = -half;
        foreach (var enemy in LevelManager.Instance.AliveEnemies)
        {
            if (!enemy.IsBoss || !enemy.IsAlive() || !enemy.Object.IsActive) continue;
            if (enemy.Transform.Position.Z < -Aloft) continue;
            if (MathF.Abs(camera.WorldToCanvas(enemy.Transform.Position).Y) > UIRect.Screen.Y / 2 + Gone) continue;
            var sides = camera.SidesOf(enemy);
            if (sides.Left + shift > half + Gone || sides.Right + shift < -half - Gone) continue;
            (left, right) = (MathF.Min(left, sides.Left + shift), MathF.Max(right, sides.Right + shift));
        }
        float toRight = Rim - half - left, toLeft = right - half + Rim;
        if (toRight > 0) return MathF.Max(0, MathF.Min(toRight, -toLeft));
        return toLeft > 0 ? -MathF.Min(toLeft, -toRight) : 0;
    }
}
