/*
 * Entering the picture starts an endless routine that waits a random pause and sends one fish, and
 * leaving it stops the routine. Each fish is taken from the pool, swims straight at an even speed,
 * and goes back as its tween completes. Fish already under way do not depend on the routine, so
 * they finish their swim.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>Fish that dart through the water now and then, while it is in the picture.</summary>
public sealed class FishDecor : InCameraTrigger
{
    [Setting("Template of a fish.")] SceneObject _fishModel;
    [Setting("Where they swim to, seen from here; nothing for anywhere.")] Vector2 _endPos;
    [Setting("Least and greatest way to anywhere, in world units.")] Vector2 _radius = new(5, 6);
    [Setting("Seconds of the way.")] float _flyTime = 5;
    [Setting("Least and greatest pause, in seconds.")] Vector2 _intervalTime = new(2, 7);
    [Setting(Names = "Sound")] string _sound = "";

    public override void OnTrigger() => StartMove();

    public override void ExitTrigger() => StopRoutines();

    public void StartMove()
    {
        // Without this a second call would leave two routines running and double the fish.
        StopRoutines();
        StartRoutine(Swim());
    }

    IEnumerator<Wait> Swim()
    {
        while (true)
        {
            // The pause comes first, so no fish appears at the moment the water comes into view.
            yield return Wait.Seconds(World.LooksRandom.Range(_intervalTime.X, _intervalTime.Y));
            Send();
        }
    }

    void Send()
    {
        var way = _endPos;
        // A zero offset stands for anywhere: each fish then draws its own direction and distance.
        if (way == default) way = Angles.DirectionFromRight(World.LooksRandom.Range(0f, 360)) * World.LooksRandom.Range(_radius.X, _radius.Y);
        var fish = PoolServices.SpawnObject(_fishModel, Transform.Position, Heading.OfUnit(way.At(0)));
        fish.Object.GetBelow<DecorAnimator>()?.SetMovement(DecorAnimator.MOVE_VALUE_FLY);
        if (_sound != "") AudioManager.Play2DSfx(_sound);
        fish.MoveTo(Transform.Position + way.At(0), _flyTime).WithEase(Ease.Linear).OnComplete(() => PoolServices.DeSpawnObject(fish.Object));
    }
}
