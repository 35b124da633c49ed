global using SkiaSharp;
global using VEM.ContentBuilding.Portraits;
