using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Hangs below the camera and sends missiles through the picture, one after the other. They are only to be seen.</summary>
public sealed class ArtilleryPerform : Component
{
    /// <summary>So many are still on their way when the first shell comes down.</summary>
    const int LastOnes = 4;

    [Setting("Fly along its forward axis.")] Transform[] _missles = [];
    [Setting("World units ahead at which a missile begins, and at which it is gone.")] Vector2 _rangeZ = new(-20, 20);
    [Setting("World units to the side, at least and at most.")] Vector2 _rangeX = new(-4.2f, 4.2f);
    [Setting("World units up, at least and at most.")] Vector2 _rangeY = new(-1, 1);
    [Setting("Seconds of each flight.")] float _flyTime = 1.5f;
    [Setting("Seconds from one missile to the next.")] float _delayBetween = 0.2f;

    /// <summary>Seconds until the first shell.</summary>
    public float TotalPerformTime => MathF.Max(0, _flyTime + _delayBetween * (_missles.Length - LastOnes));

    public void Perform() => StartRoutine(SendAll());

    IEnumerator<Wait> SendAll()
    {
        foreach (var missile in _missles)
        {
            Send(missile);
            yield return Wait.Seconds(_delayBetween);
        }
    }

    /// <summary>One that still flies for the raid before begins anew.</summary>
    void Send(Transform missile)
    {
        missile.KillTweens();
        missile.Object.Hide();
        missile.LocalPosition = new Vector3(World.Random.Range(_rangeX.X, _rangeX.Y), World.Random.Range(_rangeY.X, _rangeY.Y), _rangeZ.X);
        missile.Object.Show();
        missile.MoveLocalTo(Axis.Z, _rangeZ.Y, _flyTime).WithEase(Ease.Linear).OnComplete(missile.Object.Hide);
    }
}
