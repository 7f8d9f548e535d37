/*
 * Plays the rank-up window as one timed sequence: title, vehicle and stars, details with the
 * counting power, and finally the button. The presenter fills the texts first and then calls Play,
 * which restarts the sequence from the beginning. CanBack and the tap blocker change together, so
 * the window stays locked until the last step.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

public sealed class RankupReviewView : ConfirmWindowBaseView
{
    const int MostStars = 10;

    /// <summary>Seconds.</summary>
    const float TitleRest = 0.2f, DropTime = 0.4f, StarsRest = 0.6f, DetailRest = 0.4f, UnfoldTime = 0.4f, CountTime = 1, AnswerTime = 0.2f;

    [Setting] TextWidget levelTMP;
    [Setting] TextWidget nameTMP;
    [Setting("The power before.")] TextWidget prePowerTMP;
    [Setting("Runs from the old power to the new one.")] TextWidget powerTMP;
    [Setting("The room before.")] TextWidget preAttachmentTMP;
    [Setting] TextWidget attachmentTMP;
    [Setting] StarViewUpgrade vehicleStar;
    [Setting("Tells of a new passive.")] UIRect unlockAbilityGo;
    [Setting] Image unlockAbilityIcon;
    [Setting] TextWidget unlockAbilityTMP;
    [Setting("Tells of a higher bonus for the squad.")] UIRect upgradePartyBuffGo;
    [Setting("What it raises, and to how much.")] TextWidget partyBuffTMP;
    [Setting] UIRect vehicleContainer;
    [Setting] Image vehicleImage;
    [Setting] UIRect starContainer;
    [Setting] UIRect moreInfoContainer;
    [Setting("Takes all taps until everything is shown.")] UIRect blockBG;
    [Setting("Left out, those on its own node.")] TitleLights? _lights;

    [Inject] readonly AbilitySO _abilitySo;
    [Inject] readonly VehicleSO _vehicleSo;

    Vector2? _fullSize;

    public TextWidget LevelTMP => levelTMP;

    public TextWidget NameTMP => nameTMP;

    public UIRect UpgradePartyBuffGo => upgradePartyBuffGo;

    public TextWidget PartyBuffTMP => partyBuffTMP;

    public bool CanBack { get; private set; }

    public void ShowCapacity(int before, int now)
    {
        preAttachmentTMP.Write(before);
        attachmentTMP.Write(now);
    }

    /// <param name="passive">Negative hides it.</param>
    public void ShowPassive(int vehicle, int passive, string name)
    {
        unlockAbilityGo.Object.SetActive(passive >= 0);
        // The picture is looked up only for a real passive; a negative id clears the icon.
        unlockAbilityIcon.Icon = passive < 0 ? null : _abilitySo.GetImgPassive(vehicle, passive);
        unlockAbilityTMP.Text = name;
    }

    /// <param name="level">From 0.</param>
    public void Play(int vehicle, int level, int prePower, int power)
    {
        vehicleImage.Icon = _vehicleSo.GetItemWithID(vehicle);
        prePowerTMP.Write(prePower);
        // Starts at the old power, since the count to the new one begins only late in the
        // sequence.
        powerTMP.Write(prePower);
        // Ends a sequence still running from an earlier call, so that two of them don't move the
        // same parts.
        StopRoutines();
        StartRoutine(DoAnimateUI(GameServices.ConvertLevelToRank(level), prePower, power));
    }

    IEnumerator<Wait> DoAnimateUI(int rank, int prePower, int power)
    {
        // Without a setting, the lights are looked up on this node once and then kept.
        var lights = _lights ??= Get<TitleLights>()!;
        CanBack = false;
        blockBG.Object.Show();
        lights.HideTitle();
        // Resets what an earlier run has left visible, so that each part can appear at its own
        // step.
        foreach (var part in (ReadOnlySpan<UIRect>)[vehicleContainer, starContainer, moreInfoContainer]) part.Object.Hide();
        vehicleStar.Object.Hide();
        BtnYes!.Object.Hide();
        yield return Wait.For(StartRoutine(lights.DoShowTitle()));
        yield return Wait.Seconds(TitleRest);

        vehicleContainer.Object.Show();
        starContainer.Object.Show();
        starContainer.KillTweens();
        starContainer.LocalScale = new Vector3(1.5f);
        starContainer.ScaleTo(1, DropTime).WithEase(Ease.OutBack);
        // The drop takes 0.4 s and this wait 0.6 s, so the stars appear 0.2 s after the container
        // has settled.
        yield return Wait.Seconds(StarsRest);
        vehicleStar.Object.Show();
        // The rank counts from 0: rank 2 asks for 3 stars of 10, and the upgrade is then played
        // with 2.
        vehicleStar.ShowStar(rank + 1, MostStars);
        vehicleStar.UpgradeStar(rank);
        yield return Wait.Seconds(DetailRest);

        moreInfoContainer.KillTweens();
        // Taken only once, before the height is set to 0. If it were read again after an
        // interrupted unfolding, a half-open height would become the full size.
        var full = _fullSize ??= moreInfoContainer.SizeDelta;
        moreInfoContainer.SizeDelta = full with { Y = 0 };
        moreInfoContainer.Object.Show();
        moreInfoContainer.ResizeTo(full, UnfoldTime).WithEase(Ease.OutBack);
        powerTMP.CountTo(prePower, power, CountTime);
        // Unfolding (0.4 s) and counting (1 s) run side by side; the wait covers the longer one.
        // From the end of the title to the button, the rests add up to 0.2 + 0.6 + 0.4 + 1 = 2.2
        // s.
        yield return Wait.Seconds(CountTime);
        blockBG.Object.Hide();
        CanBack = true;
        BtnYes.Object.Show();
        BtnYes.Rect.KillTweens();
        BtnYes.Rect.LocalScale = new Vector3(0.8f);
        BtnYes.Rect.ScaleTo(1, AnswerTime).WithEase(Ease.OutBack);
    }
}
