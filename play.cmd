@echo off
echo Building ...
rem A build only renews what is older than its source. What was cut off, or made from newer packages, would stay for good.
fc "%~dp0Directory.Packages.props" "%~dp0build\program\game.packages" >nul 2>nul
if errorlevel 1 call :clear
del "%~dp0build\program\game.packages" 2>nul
dotnet publish "%~dp0src\Desktop" -c Release -p:PublishReadyToRun=true -o "%~dp0build\program\game" -v q -nologo -clp:ErrorsOnly
if errorlevel 1 exit /b
copy /y "%~dp0Directory.Packages.props" "%~dp0build\program\game.packages" >nul
"%~dp0build\program\game\Pelloran.exe" %*
exit /b

:clear
rem What an earlier start could not delete would prevent the renaming.
rmdir /s /q "%~dp0build\program\game.old" 2>nul
rem The folder of a game that is open can't be renamed, and stays whole.
ren "%~dp0build\program\game" game.old 2>nul
rmdir /s /q "%~dp0build\program\game.old" 2>nul
rmdir /s /q "%~dp0build\program\obj\Desktop\release\R2R" 2>nul
