using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.Tests.UI.Tutorials;

/// <summary>A player at home who does whatever a guide asks him to.</summary>
public abstract class GuideRun : HomeRun
{
    const int LiftedOrder = 91;

    /// <summary>Taps whatever the tutorial offers, to its end or until something holds. Gives the controls at which it pointed.</summary>
    protected string FollowGuide(Func<bool>? until = null)
    {
        var controls = new List<string>();
        Game.RunUntil(() =>
        {
            if (Game.World.Scenes.FindFirst<GuidingStep>() is { } step)
            {
                if (Find(step, "fullscreenBtn") is { } talk) talk.Click();
                if (Find(step, "guideBtn") is { } guide)
                {
                    controls.Add(Game.World.Scenes.FindAll<Component>().First(static part => part.Transform is UIRect { Order: LiftedOrder }).Object.Name);
                    guide.Click();
                }
            }
            return !CanvasTutorials.IsBusy || until?.Invoke() == true;
        });
        return string.Join(", ", controls);
    }

    static Button? Find(GuidingStep step, string name) => step.Transform.FindDeep(name)!.Object is { IsActive: true } shown ? shown.Get<Button>() : null;
}
