/*
 * Shows a new vehicle step by step: lights and title, then the name, then a shine, and last the
 * button. ReceiveVehiclePresenter refuses the escape key while that button is hidden, so the order
 * here also decides when the player can leave by it.
 */
namespace Drellix.Game.UI.Shared;

public sealed class ReceiveVehicleView : BaseView
{
    /// <summary>Seconds.</summary>
    const float TitleRest = 4.3f, Pause = 0.4f, LookTime = 1;

    [Setting] Button closeBtn;
    [Setting("Left out, those on its own node.")] TitleLights? _lights;
    [Setting("Comes with the title.")] UIRect titleTrans;
    [Setting("Holds the name.")] UIRect nameTrans;
    [Setting] TextWidget nameTMP;
    [Setting("Runs over the name; may be missing.")] Shine? _shine;
    [Setting("Shows the vehicle.")] Image imgCar;

    public Button CloseBtn => closeBtn;

    public TextWidget NameTMP => nameTMP;

    public Image ImgCar => imgCar;

    /// <summary>Begins anew, also when the last reveal was cut short.</summary>
    public void Reveal()
    {
        StopRoutines();
        StartRoutine(DoAnimateUI());
    }

    IEnumerator<Wait> DoAnimateUI()
    {
        var lights = _lights ??= Get<TitleLights>()!;
        AudioManager.Play2DSfx("ui_buy_equip");
        lights.HideTitle();
        titleTrans.Object.Hide();
        nameTrans.Object.Hide();
        closeBtn.Object.Hide();
        // Waits for the nested routine, which ends as the title begins to drop: 0.2 s of sliding
        // and 4.3 s of rest. With the two waits below, the button comes after about 5.9 s.
        yield return Wait.For(StartRoutine(lights.DoShowTitle(TitleRest)));
        titleTrans.Object.Show();
        nameTrans.Object.Show();
        yield return Wait.Seconds(Pause);
        _shine?.Restart();
        yield return Wait.Seconds(LookTime);
        closeBtn.Object.Show();
    }
}
