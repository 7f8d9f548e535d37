/*
 * Plays taps, drags and key presses as iterators that press, yield once a frame while real time
 * runs, then release; a caller must step each to its end, or the release is never sent.
 */
using System.Collections;
using Drellix.Engine.Input;

namespace Drellix.Desktop.Driving;

/// <summary>Moves the first finger and the keys as a player would, over several frames. Places count from the lower left.</summary>
sealed class Hand(World world)
{
    /// <summary>Seconds that a tap or a key press lasts.</summary>
    const float Short = 0.08f;

    public IEnumerator Tap(Vector2 place)
    {
        world.Input.PressPointer(place);
        for (float end = world.Time.RealNow + Short; world.Time.RealNow < end;) yield return null;
        world.Input.ReleasePointer(place);
        // Gives the release a frame of its own before the script's next command starts.
        yield return null;
    }

    public IEnumerator Drag(Vector2 from, Vector2 to, float seconds)
    {
        world.Input.PressPointer(from);
        yield return null;
        for (float start = world.Time.RealNow; world.Time.RealNow < start + seconds;)
        {
            // The share of time gone by: 0.5 s into 2 s gives 0.25. With zero seconds the loop is
            // skipped, so nothing divides by zero.
            world.Input.MovePointer(Vector2.Lerp(from, to, (world.Time.RealNow - start) / seconds));
            yield return null;
        }
        world.Input.ReleasePointer(to);
        yield return null;
    }

    public IEnumerator Hold(Key key, float seconds)
    {
        world.Input.PressKey(key);
        for (float end = world.Time.RealNow + MathF.Max(seconds, Short); world.Time.RealNow < end;) yield return null;
        world.Input.ReleaseKey(key);
        yield return null;
    }

    /// <summary>
    /// A lone digit gets a "D", so "7" is read as D7; Enum.TryParse would take a bare 7 as the
    /// enum's numeric value.
    /// </summary>
    public Key KeyOf(string name) =>
        Enum.TryParse<Key>(name.Length == 1 && char.IsDigit(name[0]) ? "D" + name : name, ignoreCase: true, out var key) && key != Key.None
            ? key : throw new ScriptException($"there is no key \"{name}\".");
}
