using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>Draws the eye to the models below it: their outline swells and shrinks, and they light up with it.</summary>
public sealed class MeshRenderScalerOutline : Component
{
    [Setting("Canvas units.")] Between _rangeWidth = new(1.5f, 5);
    [Setting("Factor on their colours at the widest.")] float _shine = 1.8f;
    [Setting("Seconds from one width to the other.")] float _interval = 1;

    Mesh _look = null!;
    Routine? _pulse;

    /// <param name="time">Seconds; only whole pulses are shown.</param>
    public void StartScale(float time)
    {
        _pulse?.Stop();
        _pulse = StartRoutine(Pulse((int)MathF.Round(time / _interval * 0.5f)));
    }

    /// <summary>They share one material, and so change together.</summary>
    protected override void OnStarted()
    {
        var looks = Object.GetAllBelow<Mesh>(withInactive: true);
        _look = looks[0];
        foreach (var look in looks) look.Material = _look.Material;
    }

    IEnumerator<Wait> Pulse(int count)
    {
        for (; count > 0; count--)
        {
            yield return ChangeTo(_rangeWidth.High, _shine);
            yield return ChangeTo(_rangeWidth.Low, 1);
        }
    }

    Wait ChangeTo(float width, float shine) =>
        Wait.ForAll(_look.ValueTo("_OutlineWidth", width, _interval), _look.ColourTo(new Colour(shine, shine, shine), _interval));
}
