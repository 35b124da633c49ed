global using System.Text.Json;
global using SkiaSharp;
global using VEM.ContentBuilding.Cutins;
global using VEM.ContentBuilding.Enemies;
global using VEM.ContentBuilding.Portraits;
global using VEM.ContentBuilding.Rig;
global using VEM.ContentBuilding.Sceneries;
