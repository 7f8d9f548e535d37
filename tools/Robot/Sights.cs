namespace Drellix.Robot;

/// <summary>Looks whether the picture has something to fight, to take or to keep off, and remembers the longest time without.</summary>
sealed class Sights(World world)
{
    const int FramesBetweenLooks = 15, FramesASecond = 60;

    readonly CameraFollow _camera = world.Scenes.FindFirst<CameraFollow>()!;
    int _frame, _since, _looks, _looksAlone;
    float _from;

    /// <summary>Seconds of the longest time with nothing in sight.</summary>
    public double Longest { get; private set; }

    /// <summary>Where that was, in world units up the road.</summary>
    public (float From, float To) Place { get; private set; }

    /// <summary>Share of the time with nobody to fight in the picture.</summary>
    public double Alone => (double)_looksAlone / Math.Max(1, _looks);

    /// <summary>After each frame, while the squad is on its way.</summary>
    public void Look()
    {
        if (_frame++ % FramesBetweenLooks != 0) return;
        float here = _camera.Transform.Position.Y;
        if (LevelManager.Instance.State != LevelState.Started || HasSomething()) (_since, _from) = (_frame, here);
        if (LevelManager.Instance.State == LevelState.Started) CountLook();
        double time = (double)(_frame - _since) / FramesASecond;
        if (time > Longest) (Longest, Place) = (time, (_from, here));
    }

    void CountLook()
    {
        _looks++;
        if (!HasSomebody()) _looksAlone++;
    }

    static bool HasSomebody() => LevelManager.Instance.OnScreenEnemies.Exists(static enemy => enemy.IsAlive() && !enemy.IsDestroyed());

    bool HasSomething() =>
        HasSomebody()
            || LevelManager.Instance.OnScreenConstructs.Exists(static construct => construct.IsAlive() && !construct.IsDestroyed())
            || world.Scenes.FindAll<NonTargetDestroyableObject>().Exists(thing => !thing.IsDestroyed() && IsSeen(thing))
            || world.Scenes.FindAll<IItem>().Exists(item => IsSeen((Component)item))
            || world.Scenes.FindAll<IDanger>().Exists(danger => IsSeen((Component)danger));

    bool IsSeen(Component thing)
    {
        var from = (thing.Transform.Position - _camera.Transform.Position).Flat();
        return from.X > -_camera.DeltaX.X && from.X < _camera.DeltaX.Y && from.Y > _camera.DeltaY.X && from.Y < _camera.DeltaY.Y;
    }
}
