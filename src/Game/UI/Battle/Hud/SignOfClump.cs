namespace Drellix.Game.UI.Battle;

/// <summary>The sign of a mark of danger. Of several marks that lie across each other, only the one that strikes next shows it.</summary>
public sealed class SignOfClump : Component
{
    [Setting("World units from the middle of the mark to its rim.")] float _radius = 1;
    [Setting("Seconds until it strikes.")] float _time = 1;

    readonly List<Visual> _looks = [];
    float _strikesAt;
    bool _isShown;

    /// <summary>The sign itself may step aside.</summary>
    Vector2 Middle => Transform.Parent!.Position.Flat();

    protected override void OnCreated() => Object.GetAllBelow(_looks, withInactive: true);

    protected override void OnEnabled()
    {
        _strikesAt = World.Time.Now + _time;
        Show(true);
        World.Part<List<SignOfClump>>().Add(this);
    }

    protected override void OnDisabled() => World.Part<List<SignOfClump>>().Remove(this);

    protected override void OnFrame()
    {
        bool isShown = !IsToldByAnother();
        if (isShown != _isShown) Show(isShown);
    }

    bool IsToldByAnother()
    {
        bool isEarlier = true;
        foreach (var other in World.Part<List<SignOfClump>>())
        {
            if (other == this) isEarlier = false;
            else if (other._isShown && other.StrikesBefore(this, isEarlier) && LiesAcross(other)) return true;
        }
        return false;
    }

    /// <summary>What stays on the ground after its time, as a mine does, speaks only for itself.</summary>
    bool StrikesBefore(SignOfClump other, bool isEarlier) =>
        _strikesAt > World.Time.Now && (_strikesAt < other._strikesAt || (isEarlier && _strikesAt == other._strikesAt));

    bool LiesAcross(SignOfClump other)
    {
        float reach = _radius + other._radius;
        return Vector2.DistanceSquared(Middle, other.Middle) < reach * reach;
    }

    void Show(bool isShown)
    {
        _isShown = isShown;
        foreach (var look in _looks) look.Material.Colour = look.Material.Colour.WithAlpha(isShown ? 1 : 0);
    }
}
