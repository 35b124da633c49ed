global using System.Text.Json;
global using SkiaSharp;
global using VEM.ContentBuilding.Enemies;
global using VEM.ContentBuilding.Items;
global using VEM.ContentBuilding.Sceneries;
global using VEM.ContentBuilding.Stills;
