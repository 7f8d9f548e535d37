/*
 * Moves a list between its ends in an endless routine. A finger going down stops both the routine
 * and the movement, and lifting it starts a new routine from the place reached. Normal position 1
 * is the top and 0 the end.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>Scrolls a vertical list to its end and back for ever, and rests while a finger holds it.</summary>
public sealed class PingPongScroll : Component, IPointerDown, IPointerUp
{
    /// <summary>Seconds.</summary>
    const float FirstRest = 1, Rest = 0.5f;

    [Setting("Left out, the one on its own node.")] Scroll? _scrollRect;
    [Setting("Share of the list that passes in a second.")] float _speed = 0.1f;

    Scroll Scroll => _scrollRect ??= Get<Scroll>()!;

    /// <summary>Begins anew from the top.</summary>
    public void Reset()
    {
        Scroll.NormalPosition = Vector2.One;
        DoScroll();
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        StopRoutines();
        Scroll.StopMoving();
    }

    public void OnPointerUp(PointerEvent pointer) => DoScroll();

    void DoScroll()
    {
        // Ends the old routine first, so that two never pull at the list.
        StopRoutines();
        StartRoutine(ToAndFro());
    }

    IEnumerator<Wait> ToAndFro()
    {
        // Only a list exactly at its end goes up first; from anywhere else it goes to the end.
        float from = Scroll.NormalPosition.Y, to = from == 0 ? 1 : 0;
        yield return Wait.RealSeconds(FirstRest);
        for (; ; to = 1 - to)
        {
            // The time follows the distance, which keeps the speed even: at 0.1, from 0.7 to 0
            // takes 7 seconds and a full pass 10. The speed must be above 0.
            yield return Wait.For(Scroll.MoveToNormal(new Vector2(1, to), MathF.Abs(from - to) / _speed, Ease.Linear));
            yield return Wait.RealSeconds(Rest);
            from = to;
        }
    }
}
