global using System.Numerics;
global using Drellix.Engine.Scenes;
global using Drellix.Engine.UI;
global using Xunit;
