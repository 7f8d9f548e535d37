global using System.Numerics;
global using Drellix.Engine.Maths;
global using Drellix.Engine.Paths;
global using Drellix.Engine.Physics;
global using Drellix.Engine.Scenes;
global using Drellix.Engine.Timing;
