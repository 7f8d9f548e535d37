namespace Drellix.Game.UI.Home;

/// <summary>Objects that guide the player until their tutorial is done. Each has the name of its template.</summary>
public static class TutorialObjects
{
    public static void Add(UserRecordManager player, TutorialIndex tutorial, Transform panel, string template, Container container)
    {
        var content = panel.Object.World.Content;
        if (!player.GetTutorialState((int)tutorial) && content.Has(template) && panel.FindDeep(template) is null) content.Make(template, panel, container);
    }
}
