namespace Drellix.Game.UI.Garage.NodeMaps;

/// <summary>The line from a node to one that it opens. It finds its place by itself.</summary>
public sealed class LineConnection : BaseLine
{
    [Setting("The node that opens the other one.", Required = true)] TuningNode from = null!;
    [Setting(Required = true)] TuningNode to = null!;
    [Setting("Lights it up.")] UIRect? fxObj;

    public TuningNode From => from;

    public TuningNode To => to;

    public void ShowFX(bool isShown) => fxObj?.Object.SetActive(isShown);

    protected override void OnCreated() => MakeLine(from.RectTrans.LocalPosition.Flat(), to.RectTrans.LocalPosition.Flat());
}
