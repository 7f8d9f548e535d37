using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>Two bars of light come from both sides, meet, part again and let a title drop in between.</summary>
public sealed class TitleLights : Component
{
    /// <summary>Canvas units from which the bars come, and how far each of them is from its place when they meet.</summary>
    const float Far = 400, Apart = 80;

    /// <summary>Seconds.</summary>
    public const float SlideTime = 0.2f, PartTime = 0.3f;

    const float DropTime = 0.2f, DropScale = 1.5f;

    [Setting("Ends above the title; it stands in a node of its own.")] UIRect titleLightUp;
    [Setting("Ends below the title; it stands in a node of its own.")] UIRect titleLightDown;
    [Setting] UIRect titleTMP;

    public void HideTitle() => titleTMP.Object.Hide();

    /// <param name="rest">Seconds from the moment at which the bars part until the title comes.</param>
    public IEnumerator<Wait> DoShowTitle(float rest = PartTime)
    {
        titleLightUp.KillTweens();
        titleLightDown.KillTweens();
        titleTMP.KillTweens();
        titleLightUp.AnchoredPosition = new Vector2(-Far, -Apart);
        titleLightDown.AnchoredPosition = new Vector2(Far, Apart);
        titleLightUp.SlideTo(Axis.X, 0, SlideTime).WithEase(Ease.InCubic);
        titleLightDown.SlideTo(Axis.X, 0, SlideTime).WithEase(Ease.InCubic);
        yield return Wait.Seconds(SlideTime);
        titleLightUp.SlideTo(Axis.Y, 0, PartTime).WithEase(Ease.InCirc);
        titleLightDown.SlideTo(Axis.Y, 0, PartTime).WithEase(Ease.InCirc);
        yield return Wait.Seconds(rest);
        titleTMP.Object.Show();
        titleTMP.LocalScale = new Vector3(DropScale);
        titleTMP.ScaleTo(1, DropTime).WithEase(Ease.InQuad);
    }
}
