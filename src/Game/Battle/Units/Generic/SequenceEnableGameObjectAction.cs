namespace Drellix.Game.Battle.Units;

/// <summary>Switches one thing on in each run, or off, and begins again after the last one. When the script leaves it, all go off.</summary>
public sealed class SequenceEnableGameObjectAction : ANormalAction
{
    [Setting("In their order.", Required = true)] SceneObject[] _gameObjects = [];
    [Setting("Switches them on.")] bool _active = true;

    int _currentObjectIndex;

    public override void Execute()
    {
        base.Execute();
        _gameObjects[_currentObjectIndex].SetActive(_active);
        _currentObjectIndex = (_currentObjectIndex + 1) % _gameObjects.Length;
        End();
    }

    public override void Dispose()
    {
        base.Dispose();
        foreach (var thing in _gameObjects) thing.Hide();
    }
}
