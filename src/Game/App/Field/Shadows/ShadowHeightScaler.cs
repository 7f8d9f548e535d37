/*
 * Sets the shadow's size and alpha each late frame from the height of its owner, which grows
 * towards negative z. Both are worked out from the values stored in OnCreated, not from the last
 * frame's, so the shrinking never adds up.
 */
namespace Drellix.Game.App.Field.Shadows;

/// <summary>Shrinks and fades a shadow while its owner rises.</summary>
public sealed class ShadowHeightScaler : Component
{
    [Setting("What throws the shadow; the object above unless set.")] Transform? _shadowOwner;

    [Setting("World units of height below which nothing changes.")] float _scaleFeq = 1;

    [Setting("Added to the share for the size, so that a shadow fades more than it shrinks.")] float _scaleExtendRate = 0.1f;

    [Setting("Size and strength over the share: 1 at the lowest height, nearer to 0 the higher.")] Curve _curve = new(Vector2.Zero, Vector2.One);

    Vector3 _originScale;
    Colour _originColor;
    FlatVisual? _renderer;

    protected override void OnCreated()
    {
        _shadowOwner ??= Transform.Parent;
        _renderer = Get<FlatVisual>();
        (_originScale, _originColor) = (Transform.LocalScale, _renderer?.Colour ?? default);
    }

    // What a pool hands out again may have been high up at the end of its last life.
    protected override void OnEnabled() => Show(_originScale, _originColor);

    protected override void OnLate()
    {
        if (!_shadowOwner.IsAlive()) return;
        float height = -_shadowOwner.Position.Z;
        // With a positive threshold this also keeps the division below from zero and the share at
        // 1 or less.
        if (height < _scaleFeq) return;
        // With a threshold of 1 and a height of 4 the share is 0.25: the alpha reads the curve
        // there, the size at 0.35.
        float share = _scaleFeq / height;
        Show(_originScale * _curve.At(share + _scaleExtendRate), _originColor.WithAlpha(_originColor.A * _curve.At(share)));
    }

    void Show(Vector3 scale, Colour colour)
    {
        Transform.LocalScale = scale;
        _renderer?.Colour = colour;
    }
}
