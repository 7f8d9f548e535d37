namespace Drellix.Game.UI.Battle;

/// <summary>A sign for something out of sight, with an arrow and its distance.</summary>
public sealed class Indicator : Component
{
    /// <summary>From the middle of the sign to its text, in canvas units.</summary>
    const float TextWay = 64;

    /// <summary>From the edge of the sign to that of its text, in canvas units.</summary>
    const float TextRim = 46;

    [Setting("Its kind.")] public int Id { get; private set; }
    [Setting("Points to the right at rest.")] UIRect _rotateObject;
    [Setting] Label _distanceText;

    int _distance = -1;

    /// <summary>What it covers of the canvas, with its text on either side.</summary>
    public Area Area => ((UIRect)Transform).CanvasArea.Grown(TextRim);

    public bool Active => Object.IsActive;

    public void Activate(bool isOn)
    {
        if (Object.IsSwitchedOn != isOn) Object.SetActive(isOn);
    }

    public void SetPosition(Vector2 position) => Transform.Position = position.At(Transform.Position.Z);

    /// <summary>The text stands across from the arrow, inside the picture.</summary>
    /// <param name="degrees">From the right.</param>
    public void Rotate(float degrees)
    {
        _rotateObject.LocalRotation = Rotations.FromEuler(0, 0, degrees);
        ((UIRect)_distanceText.Transform).AnchoredPosition = new Vector2(0, MathF.Sin(degrees * (MathF.PI / 180)) >= 0 ? -TextWay : TextWay);
    }

    /// <param name="value">World units, which count as metres.</param>
    public void SetDistanceText(float value)
    {
        int whole = (int)value;
        if (whole == _distance) return;
        _distance = whole;
        _distanceText.Write(whole, suffix: "m");
    }
}
