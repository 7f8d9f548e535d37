using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>Stars of which a new one pops up, and then all up to it flash in turn.</summary>
public sealed class StarViewUpgrade : StarView
{
    /// <summary>Seconds.</summary>
    const float GrowTime = 0.2f, PunchTime = 0.3f, ShineTime = 0.3f;

    [Setting("A shine for each star.")] ShinyGroup? _shinyGroup;
    [Setting("Played on the new star.")] Sparks? _starFX;

    Transform? _newStar;

    /// <summary>A star that still pops up belongs to what was shown before.</summary>
    public override void ShowStar(int currentStar, int maxStar)
    {
        base.ShowStar(currentStar, maxStar);
        if (_newStar is not { } star) return;
        star.KillTweens();
        star.LocalScale = Vector3.One;
        _newStar = null;
    }

    public void UpgradeStar(int intStar)
    {
        var star = _newStar = GetPosStar(intStar);
        star.KillTweens();
        star.LocalScale = new Vector3(0.5f);
        star.ScaleTo(1, GrowTime).On(Clock.Real).WithEase(Ease.Linear).OnComplete(() =>
        {
            AudioManager.Play2DSfx("ui_equip_evolve");
            star.PunchScale(new Vector3(0.3f), PunchTime, vibrato: 1).On(Clock.Real).WithEase(Ease.Linear).OnComplete(() => Celebrate(intStar));
        });
    }

    public void PlayFX(int amount)
    {
        PlaceShines(amount);
        _shinyGroup?.Play(amount);
    }

    void Celebrate(int star)
    {
        // The window may have closed, or begun anew.
        if (!IsOn) return;
        PlaceShines(star + 1);
        _shinyGroup?.PlaySequence(ShineTime, star);
        if (_starFX is not { } effect) return;
        effect.Transform.SetParent(GetPosStar(star), keepWorld: false);
        (effect.Rect.AnchoredPosition, effect.Transform.LocalRotation) = (default, Quaternion.Identity);
        effect.Play();
    }

    /// <summary>The stars move when a row gets more or fewer of them.</summary>
    void PlaceShines(int amount)
    {
        for (int i = 0; i < amount; i++) _shinyGroup?.Place(i, GetPosStar(i));
    }
}
