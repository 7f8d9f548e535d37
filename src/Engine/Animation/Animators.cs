namespace Drellix.Engine.Animation;

/// <summary>Moves all animators that are on, once a frame, also when nothing is drawn.</summary>
sealed class Animators
{
    readonly List<Animator?> _all = [];
    int _holes;

    public Animators(World world) => world.Loop.During(FramePhase.Animators, () => Run(world.Time));

    public void Add(Animator animator)
    {
        animator.Slot = _all.Count;
        _all.Add(animator);
    }

    public void Remove(Animator animator)
    {
        if (animator.Slot < 0) return;
        _all[animator.Slot] = null;
        animator.Slot = -1;
        _holes++;
    }

    void Run(GameTime time)
    {
        // Clip events may add and remove animators; those that join now move from the next frame on.
        int end = _all.Count;
        for (int i = 0; i < end; i++)
        {
            if (_all[i] is not { } animator) continue;
            try
            {
                animator.Advance(time.Delta);
            }
            catch (Exception error)
            {
                Log.Error(error, animator);
            }
        }
        if (_holes > 0) Close();
    }

    void Close()
    {
        int kept = 0;
        for (int i = 0; i < _all.Count; i++)
        {
            if (_all[i] is not { } animator) continue;
            animator.Slot = kept;
            _all[kept++] = animator;
        }
        _all.RemoveRange(kept, _all.Count - kept);
        _holes = 0;
    }
}
