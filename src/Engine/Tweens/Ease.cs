/*
 * Turns a share of time into a share of way for tweens. At picks the formula; Out and InOut derive
 * mirrored and two-sided eases by calling At again with an In ease, so a change to that ease
 * changes them too.
 */
namespace Drellix.Engine.Tweens;

public enum Ease
{
    /// <summary>
    /// Has no case of its own in At and ends in the default, t; as value 0 it is also what a
    /// default Easing holds.
    /// </summary>
    Linear,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InSine, OutSine, InOutSine,
    InBack, OutBack, InOutBack,
    InQuart, InOutQuart,
    InQuint,
    InExpo,
    InCirc, OutCirc,
    OutBounce,
}

public static class EaseExtensions
{
    /// <summary>
    /// Makes InBack dip to about -0.1 near t = 0.42 before it goes forward.
    /// </summary>
    const float Overshoot = 1.70158f;

    /// <summary>The share of the way at a share of the time, both from 0 to 1.</summary>
    public static float At(this Ease ease, float t) => ease switch
    {
        Ease.InQuad => t * t,
        Ease.OutQuad => t * (2 - t),
        Ease.InOutQuad => InOut(Ease.InQuad, t),
        Ease.InCubic => t * t * t,
        Ease.OutCubic => Out(Ease.InCubic, t),
        Ease.InOutCubic => InOut(Ease.InCubic, t),
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.InBack => t * t * ((Overshoot + 1) * t - Overshoot),
        Ease.OutBack => Out(Ease.InBack, t),
        Ease.InOutBack => InOut(Ease.InBack, t),
        Ease.InQuart => t * t * t * t,
        Ease.InOutQuart => InOut(Ease.InQuart, t),
        Ease.InQuint => t * t * t * t * t,
        Ease.InExpo => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        Ease.InCirc => 1 - MathF.Sqrt(MathF.Max(0, 1 - t * t)),
        Ease.OutCirc => Out(Ease.InCirc, t),
        Ease.OutBounce => Bounce(t),
        _ => t,
    };

    static float Out(Ease @in, float t) => 1 - @in.At(1 - t);

    /// <summary>
    /// Each half runs the ease over a full 0 to 1 for half the way, so they meet at 0.5: InOutQuad
    /// gives 0.125 at 0.25 and 0.875 at 0.75.
    /// </summary>
    static float InOut(Ease @in, float t) => t < 0.5f ? @in.At(2 * t) / 2 : 1 - @in.At(2 - 2 * t) / 2;

    /// <summary>Falls once and bounces three times, each a quarter as high as the one before.</summary>
    static float Bounce(float t)
    {
        // The fall and arcs of 1, 0.5 and 0.25 falls add up to 2.75, so the last arc ends at t =
        // 1.
        const float Fall = 1 / 2.75f;
        if (t < Fall) return t * t / (Fall * Fall);
        // The height is the square of half the arc's length in falls, so an arc starts and ends at
        // 1: 1 - 0.25 + 0.5 * 0.5.
        var (middle, height) = t < 2 * Fall ? (1.5f * Fall, 0.25f) : t < 2.5f * Fall ? (2.25f * Fall, 0.0625f) : (2.625f * Fall, 0.015625f);
        float way = (t - middle) / Fall;
        return 1 - height + way * way;
    }
}
