/*
 * Plays one card of a draw from the crate to its revealed face, with tweens on real time. Init
 * must come first, as it stores the reward and the resting place that the other steps read; Fly
 * then makes the card visible and moves it, and Turn is an iterator that its caller steps through
 * to swap back for face. What the face shows depends on the reward's Staff and Outcome, and an
 * exchanged person gets a second turn.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A card of a draw. Its rim tells how rare it is before it turns.</summary>
public sealed class GachaCard : Component
{
    /// <summary>Seconds: of the flight out of the crate, of half a turn, and until somebody whom the player has turns on.</summary>
    const float FlyTime = 0.45f, TurnTime = 0.1f, ExchangeDelay = 1;

    [Setting("Its back.")] UIRect _closed;
    [Setting("Rim of the back; its style tells the rarity.")] Widget _rim;
    [Setting("Its face.")] UIRect _face;
    [Setting("Ground of the face; its style tells the rarity.")] Widget _bg;
    [Setting] TextWidget _amountTMP;
    [Setting] TextWidget _nameTMP;
    [Setting("On somebody who came to the player.")] UIRect _newTag;
    [Setting("Light around the rarest.")] UIRect _fxLoop;
    [Setting("What makes the best card of a draw great, whatever it is.")] UIRect? _moment;
    [Setting("Lights of this moment; their style tells the rarity.")] Widget[] _lights = [];
    [Setting] Sparks _fxOpen;

    [Inject] readonly GachaRankCoverSO _covers;
    [Inject] readonly ResourceIconSO _icons;
    [Inject] readonly AvatarSO _avatars;
    [Inject] readonly StaffInfoBlueprints _names;

    DrawnReward _drawn = null!;
    Vector2? _place;

    UIRect Rect => (UIRect)Transform;

    DrawnPart Picture => field ??= Get<DrawnPart>()!;

    public void Init(DrawnReward drawn)
    {
        _drawn = drawn;
        // Measured at the first Init only. Fly moves the card, so measuring again during a flight
        // would take a point on the way for the resting place.
        _place ??= Rect.AnchoredPosition;
        Object.Show();
        _closed.Object.Show();
        _face.Object.Hide();
        _fxLoop.Object.Hide();
        _fxOpen.Object.Hide();
        _moment?.Object.Hide();
        _rim.Style = _covers.GetBackgroundSprite(drawn.Rank);
        // The object is active but transparent, so the card stays unseen until Fly sets the alpha
        // back to 1.
        Rect.Alpha = 0;
    }

    public void Hide() => Object.Hide();

    /// <summary>Out of the crate to its place.</summary>
    public void Fly(Vector2 from)
    {
        Rect.KillTweens();
        Rect.Alpha = 1;
        Rect.AnchoredPosition = ((UIRect)Rect.Parent!).FromCanvas(from);
        Rect.SlideTo(_place!.Value, FlyTime).On(Clock.Real).WithEase(Ease.OutBack);
        // Sets all axes, which also undoes the X scale of 0 that Fold leaves on the back after an
        // earlier Turn.
        _closed.LocalScale = new Vector3(0.3f);
        _closed.ScaleTo(1, FlyTime).On(Clock.Real).WithEase(Ease.OutQuad);
    }

    /// <summary>Turns round; somebody whom the player has already becomes something else after a look.</summary>
    public IEnumerator<Wait> Turn()
    {
        AudioManager.Play2DSfx("ui_open_card");
        // The sides are swapped only once the back has no width left, so the change itself is not
        // seen.
        yield return Wait.For(Fold(_closed));
        if (_drawn.Staff is { } staff) ShowStaff(staff);
        else ShowReward();
        yield return Wait.For(Unfold(_face));
        foreach (var light in _lights) light.Style = _covers.GetLightSprite(_drawn.Rank);
        _moment?.Object.Show();
        bool isRare = _drawn.Rank >= DrawnReward.Rare;
        _fxLoop.Object.SetActive(isRare);
        _fxOpen.Object.SetActive(isRare);
        // Other outcomes end here. An exchange holds the person's face for 1 second, then folds
        // and unfolds for 0.1 each, so it lasts about 1.2 seconds longer.
        if (_drawn.Outcome != StaffOutcome.Exchanged) yield break;
        yield return Wait.RealSeconds(ExchangeDelay);
        yield return Wait.For(Fold(_face));
        _fxLoop.Object.Hide();
        ShowReward();
        yield return Wait.For(Unfold(_face));
    }

    void ShowStaff(StaffRecord staff)
    {
        ShowFace(((RankType)staff.Rank).GetDescription(), _names.GetName(staff.FirstNameID, staff.SecondNameID), _drawn.Rank);
        Picture.Show(_avatars.GetAvatar((StaffAvatarType)staff.AvatarTypeID, staff.AvatarID));
        // Somebody whose outcome is Left or Exchanged is shown without the tag.
        _newTag.Object.SetActive(_drawn.Outcome == StaffOutcome.Joined);
    }

    void ShowReward()
    {
        // After an exchange the drawn rank is still the person's, while the reward is what came
        // instead, such as 10 dog tags. Rank 0 keeps that reward from wearing the person's
        // colours.
        int rank = _drawn.Outcome == StaffOutcome.Exchanged ? 0 : _drawn.Rank;
        var reward = _drawn.Reward;
        ShowFace(reward.Amount > 1 ? $"{reward.Amount}" : "", _icons.GetResourceName(reward.Type, reward.ItemID) ?? "", rank);
        Picture.Show(_icons.GetResourceIcon(reward), reward with { Level = _drawn.Rarity });
        _newTag.Object.Hide();
    }

    void ShowFace(string text, string name, int rank)
    {
        _closed.Object.Hide();
        _face.Object.Show();
        _bg.Style = _covers.GetBackgroundSprite(rank);
        _amountTMP.Text = text;
        _nameTMP.Text = name;
    }

    static TweenRun Fold(UIRect side) => side.ScaleTo(Axis.X, 0, TurnTime).On(Clock.Real).WithEase(Ease.InQuad);

    /// <summary>
    /// The explicit start makes this work for a face that was never folded as well as for one that
    /// Fold has left at X 0.
    /// </summary>
    static TweenRun Unfold(UIRect side) => side.ScaleTo(new Vector3(1), TurnTime).From(new Vector3(0, 1, 1)).On(Clock.Real).WithEase(Ease.OutQuad);
}
