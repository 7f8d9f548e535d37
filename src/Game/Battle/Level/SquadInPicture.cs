namespace Drellix.Game.Battle.Level;

/// <summary>
/// Moves the picture a little aside when the squad comes near its edge, where <see cref="CameraFollow"/> may not go. The camera stays where it
/// is, so nobody wakes, sleeps or aims otherwise for it.
/// </summary>
public sealed class SquadInPicture : Component
{
    /// <summary>Canvas units from the middle of the picture: the squad may go so far, and the picture moves so far at most.</summary>
    const float Free = 380, Most = 200;

    /// <summary>Of the way beyond, the picture follows with this share.</summary>
    const float Share = 0.75f;

    /// <summary>Of what is left, a second. It softens knocks and leaps of the squad.</summary>
    const float Haste = 7;

    [Inject] readonly PlayerTransform _playerTrans;

    /// <summary>Lies in the middle between left and right as long as the squad allows; without one the camera's own place does.</summary>
    public Transform? Middle { get; set; }

    protected override void OnFrame()
    {
        if (Object.Get<Camera>() is not { } camera) return;
        float shift = camera.Shift.X, middle = Middle.IsAlive() ? camera.WorldToScreen(Middle.Position).X : Camera.Screen.X / 2 + shift;
        float aside = camera.WorldToScreen(_playerTrans.Squad.Position).X - middle;
        float goal = Camera.Screen.X / 2 + shift - middle - MathF.CopySign(Math.Clamp((MathF.Abs(aside) - Free) * Share, 0, Most), aside);
        camera.Shift = camera.Shift with { X = float.Lerp(goal, shift, MathF.Exp(-Haste * World.Time.Delta)) };
    }
}
