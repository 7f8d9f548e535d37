using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>Presents something new: first the title, then a panel with the thing, last the button that ends it.</summary>
public class ReceivedView : ConfirmWindowBaseView
{
    /// <summary>Seconds.</summary>
    const float Pause = 0.4f, UnfoldTime = 0.4f, LookTime = 0.3f;

    [Setting("Left out, those on its own node.")] TitleLights? _lights;
    [Setting("The panel with the thing.")] UIRect container;
    [Setting("Runs over the panel; may be missing.")] Shine? _shine;

    Vector2? _fullSize;

    /// <summary>All is there, so the window may be closed.</summary>
    public bool IsRevealed { get; private set; }

    /// <summary>Begins anew, also when the last reveal was cut short.</summary>
    public void Reveal()
    {
        StopRoutines();
        StartRoutine(DoAnimateUI());
    }

    IEnumerator<Wait> DoAnimateUI()
    {
        var lights = _lights ??= Get<TitleLights>()!;
        IsRevealed = false;
        lights.HideTitle();
        BtnYes?.Object.Hide();
        container.Object.Hide();
        container.KillTweens();
        var full = _fullSize ??= container.SizeDelta;
        yield return Wait.For(StartRoutine(lights.DoShowTitle()));
        yield return Wait.Seconds(Pause);
        container.SizeDelta = full with { Y = 0 };
        container.ResizeTo(full, UnfoldTime).WithEase(Ease.OutBack);
        container.Object.Show();
        _shine?.Restart();
        yield return Wait.Seconds(LookTime);
        BtnYes?.Object.Show();
        IsRevealed = true;
    }
}
